namespace ZarnGame;

// How wonders strengthen their owners and each other.
public partial class WonderActionGetter
{
    public float GetWonderAttackRatio(FullMapData map, int playerIndex) =>
        map.runtimeWonderObjects.Values.Sum(wonder => wonder.GetAttackRatio(playerIndex)) * GetTacticCenterAdjustmentFactor(map, playerIndex);

    public float GetWonderDefenceRatio(FullMapData map, int playerIndex) =>
        map.runtimeWonderObjects.Values.Sum(wonder => wonder.GetDefenceRatio(playerIndex)) * GetTacticCenterAdjustmentFactor(map, playerIndex);

    /// <summary>Wonders strengthen each other where linkage is on.</summary>
    public float GetTacticCenterAdjustmentFactor(FullMapData map, int playerIndex)
    {
        if (!GameDefinitions.Instance.DOES_WONDER_EXIST_LINKAGE) return 1;
        int owned = map.runtimeWonderObjects.Values.Count(wonder => wonder.ownRace == playerIndex && wonder.wonderType != EWonderType.Empty);
        return GameDefinitions.Instance.Wonder_TacticCenter_AdjustmentFactor * (owned - 1) + 1;
    }
}
