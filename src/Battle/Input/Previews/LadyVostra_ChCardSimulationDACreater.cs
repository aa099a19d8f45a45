namespace ZarnGame.Battle;

/// <summary>Previews the slide along the track. The figure stays at the end until the next run.</summary>
public class LadyVostra_ChCardSimulationDACreater : DrainingRidePreview<LadyVostra_ChCard_Simplize>
{
    protected override List<DisplayActionBase> Ride(List<MapGridSlot> route, PlayerBase caster, BattleModel model, UsingCardInput input)
    {
        var dummy = Guid.NewGuid();
        return
        [
            new RemovePlayerCharacterDummyDA(dummy),
            Stand(dummy, caster, route[0], caster.currentDirection, TeamType.Alliance),
            new PutEffectOnPlayerDummyDA(dummy, GameDefinitions.Instance.VampIdle, TeamType.Alliance),
            .. route.Zip(route.Skip(1), (from, to) => new MovePlayerCharacterDummyDA(dummy, from.x, from.y, to.x, to.y, FacingAt(to, caster, model))),
        ];
    }
}
