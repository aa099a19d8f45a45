namespace ZarnGame;

/// <summary>Takes a share of the target's life, up to a limit.</summary>
public class LadyVostra_PirateCaptain_ChCard : LadyVostra_ChCard
{
    protected override int GetAmount(PlayerBase caster, PlayerBase target) => Math.Min(ShareOf(target), (int)cardLevelExcel!.param2);

    protected override List<DisplayActionBase> Show(PlayerBase target) =>
        [new PerformanceDA(TriggerEvent.LadyVostra_Pirate_Ult), new PerformanceDA("PirateQueen", target.playerIndex, withTrigger: true)];
}
