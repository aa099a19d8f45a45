/*
 * Computes what wonders add to attack and defence, and the factors by which owning several
 * strengthens them. The two ratio methods sum the contribution of each wonder on the map and
 * multiply the sum by the tactic center factor. The three factor methods differ just in the
 * configured step that they pass to Linkage.
 */
namespace ZarnGame;

// How wonders strengthen their owners and each other.
public partial class WonderActionGetter
{
    public float GetWonderAttackRatio(FullMapData map, int playerIndex) =>
        map.runtimeWonderObjects.Values.Sum(wonder => wonder.GetAttackRatio(playerIndex)) * GetTacticCenterAdjustmentFactor(map, playerIndex);

    public float GetWonderDefenceRatio(FullMapData map, int playerIndex) =>
        map.runtimeWonderObjects.Values.Sum(wonder => wonder.GetDefenceRatio(playerIndex)) * GetTacticCenterAdjustmentFactor(map, playerIndex);

    /// <summary>Wonders strengthen each other where linkage is on.</summary>
    public float GetTacticCenterAdjustmentFactor(FullMapData map, int playerIndex) =>
        Linkage(map, playerIndex, GameDefinitions.Instance.Wonder_TacticCenter_AdjustmentFactor);

    public float GetMissileDamageAdjustmentFactor(FullMapData map, int playerIndex) =>
        Linkage(map, playerIndex, GameDefinitions.Instance.Wonder_MissileBase_AdjustmentFactor);

    public float GetFinancialCenterAdjustmentFactor(FullMapData map, int playerIndex) =>
        Linkage(map, playerIndex, GameDefinitions.Instance.Wonder_FinancialCenter_AdjustmentFactor);

    private static float Linkage(FullMapData map, int playerIndex, float perWonder)
    {
        // A factor of 1 leaves the values unchanged.
        if (!GameDefinitions.Instance.DOES_WONDER_EXIST_LINKAGE) return 1;
        var owned = map.runtimeWonderObjects.Values.Count(wonder => wonder.ownRace == playerIndex && wonder.wonderType != EWonderType.Empty);
        // The first wonder gives no bonus and each further one adds perWonder: three at 0.2 give
        // 0.2 * 2 + 1 = 1.4.
        return perWonder * (owned - 1) + 1;
    }
}
