/*
 * Checks that the player has the listed cards, then sets IsNew to false on them.
 */
namespace ZarnGame;

/// <summary>Clears the "new" mark of cards.</summary>
public class CancelNewCardFlagGOP(List<int>? cardIdList) : GameOPBase
{
    /// <summary>
    /// A copy, so later changes to the caller's list have no effect; null becomes an empty list.
    /// </summary>
    private readonly List<int> cardIdList = [.. cardIdList ?? []];

    public override GameOPResultCode check(PlayerData playerData) =>
        playerData.CheckHasCards(cardIdList) ? GameOPResultCode.Success : GameOPResultCode.CantFindCardError;

    protected override void Apply(PlayerData playerData)
    {
        // Looks cards up without a test, so check must have succeeded first.
        foreach (var id in cardIdList) playerData.playerCard![id].IsNew = false;
    }
}
