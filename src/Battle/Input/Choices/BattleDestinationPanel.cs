using Engine;

namespace ZarnGame.Battle;

/// <summary>Numbers the slots ahead of a player.</summary>
public class BattleDestinationPanel : UIPanelBase
{
    private const int ShownSteps = 6;

    /// <summary>In the order of the steps.</summary>
    [Part] public List<SceneObject> stepSigns = [];

    public void SetData(PlayerBase player, FullMapData map)
    {
        var ahead = MapDistanceComputer.GetAllowPosition(map, player.Place, player.currentDirection, new DistanceStruct(EDistanceRule.Front, ShownSteps))
            .Where(slot => slot != player.currentSlot).ToList();
        foreach (var (step, sign) in stepSigns.Index())
        {
            // A short way needs fewer signs.
            sign.Active = step < ahead.Count;
            if (sign.Active) sign.Transform.Position = BattleDisplayUtilities.getPositionByGridSlot(ahead[step].x, ahead[step].y);
        }
    }
}
