/*
 * Exchanges pieces of one decoration for finished copies of it. check compares the pieces held
 * with what the decoration's rarity demands; Apply subtracts them and grants the copies through a
 * nested ApplyFinalRewardGOP. Apply relies on a passed check, because it reads the tested values
 * without testing them for null again.
 */
namespace ZarnGame;

/// <summary>Turns pieces into whole decorations.</summary>
/// <param name="combineNum">How many decorations to make.</param>
public class DecoPieceCombineGOP(string? decoID, int combineNum) : GameOPBase
{
    /// <summary>The player owned none of this decoration before.</summary>
    public bool isFirstGet { get; private set; }

    private int? PiecesForOne => HomeLandFacilityExcelManager.Instance.GetDataByID(decoID!)?.decoRarityExcel?.requirNum;

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.playerOwnedDecoPiecesData?.GetValueOrDefault(decoID ?? "") is not { } held) return GameOPResultCode.DecoPieceNotOwned;
        if (PiecesForOne is not { } needed) return GameOPResultCode.DecoPieceNotExist;
        // The product is formed as a long, so a large combineNum can't wrap round and pass: 100000
        // copies at 50000 pieces make 5000000000, beyond an int.
        return combineNum < 1 || held.ownedPieces < (long)combineNum * needed ? GameOPResultCode.DecoPieceNotEnough : GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData)
    {
        playerData.playerOwnedDecoPiecesData![decoID!].ownedPieces -= combineNum * PiecesForOne!.Value;
        var gain = new ApplyFinalRewardGOP(
            [new SingleFinalRewardData { rewardType = FinalRewardType.Decoration, stringParam = decoID!, quantity = combineNum }]);
        gain.execute(playerData);
        // Must follow execute, which fills the list of newly owned decorations.
        isFirstGet = gain.newPlayerOwnedDeco.Count > 0;
    }
}
