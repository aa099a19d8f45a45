/*
 * Decides whether a player may found a union, and takes the fee in Apply. The first failed check
 * gives the result, in the order feature, membership, texts, money.
 */
namespace ZarnGame;

/// <summary>Takes the fee. The union itself comes from the server.</summary>
public sealed class CreateUnionGOP(UnionDBEntity dbEntity) : UnionGOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (IsFeatureOff) return GameOPResultCode.SystemNotFinishedError;
        if (HasUnion(playerData)) return GameOPResultCode.AlreadyInUnionError;
        if (CheckTexts(dbEntity) is var texts and not GameOPResultCode.Success) return texts;
        // A missing playerDBEntity makes the comparison false and so ends in the fee error too.
        // Money equal to the fee is enough.
        return playerData.playerDBEntity?.AccountMoney >= Definitions.CREATE_UNION_FEE_QUANTITY
            ? GameOPResultCode.Success
            : GameOPResultCode.CreateUnionFeeNotEnoughError;
    }

    protected override void Apply(PlayerData playerData) =>
        ApplyFinalRewardGOP.TakePrice(playerData, Definitions.CREATE_UNION_FEE_TYPE, Definitions.CREATE_UNION_FEE_QUANTITY);
}
