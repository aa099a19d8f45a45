/*
 * Builds the reward steps of a card from the Excel rows and the player's records, one method for
 * levels and one for uses. Each step carries its state and a Claim action picked to match: a
 * server request if the condition is met, a short message if not. The steps are snapshots, so they
 * have to be built again after the records change.
 */
namespace ZarnGame.Client;

/// <summary>One reward of a card, with its condition in words.</summary>
/// <param name="Claim">Claims it, or says why it isn't due.</param>
public sealed record RewardStep(string Title, RewardContentExcelEntity Reward, bool IsReached, bool IsClaimed, Action Claim);

/// <summary>A card's one-time rewards as the player's records stand now. Nothing is reached for a card that they don't own.</summary>
public static class RewardSteps
{
    public static List<RewardStep> ForLevels(int heroId)
    {
        var steps = new List<RewardStep>();
        foreach (var row in CharCardLevelExcelManager.Instance.GetDataListByCardID(heroId) ?? [])
        {
            // A row whose reward content is missing is left out, so the list can be shorter than
            // the table.
            if (RewardContentExcelManager.Instance.GetDataByID(row.rewardContentID) is not { } reward) continue;
            var (level, kind) = (row.cardLevel, Localizer.GetTextOrName("UIRewardType", $"{reward.rewardType}"));
            // A card without a record gives a null level, and null >= level is false, so its steps
            // count as not reached.
            var isReached = Player.playerCard?.GetValueOrDefault(heroId)?.CardLevel >= level;
            // For a level 5 row, a hero at level 4 gets the "not reached" title and a Claim that
            // only shows the warning; at level 5 both switch together.
            steps.Add(new RewardStep(
                Localizer.GetTextOrName("UICharCardPanel", isReached ? "ReachLevelUnlockText" : "NotReachLevelUnlockText", level, kind),
                reward,
                isReached,
                Player.receivedLevelCardRewardSet?.Contains((heroId, level)) == true,
                isReached
                    ? () => ConnectionController.Instance.SendReceiveUnlockCardRewardRequest(heroId, level)
                    : () => Refuse("UICharCardPanel", "notUnlockButtonWarning", level)));
        }
        return steps;
    }

    public static List<RewardStep> ForUses(int cardId)
    {
        var steps = new List<RewardStep>();
        // Stays null for a card without a record; the comparisons below are then false, even for a
        // row that needs 0 uses.
        var used = Player.playerCard?.GetValueOrDefault(cardId)?.TotalUseTime;
        foreach (var row in CardExpertPointExcelManager.Instance.GetExcelListBySingleCardId(cardId) ?? [])
        {
            if (RewardContentExcelManager.Instance.GetDataByID(row.rewardID) is not { } reward) continue;
            var uses = row.cardUseTime;
            // The claimed flag is looked up by card and use count together, the same pair that the
            // claim request sends.
            steps.Add(new RewardStep(
                Localizer.GetTextOrName("UICardExpertPanel", "RequireUseTimeText", uses),
                reward,
                used >= uses,
                Player.receivedCardExpertPointRewardSet?.Contains((cardId, uses)) == true,
                used >= uses
                    ? () => new ReceiveCardExpertPointRewardRequestAndResponseHandler(cardId, uses).Send()
                    : () => Refuse("UICardExpertPanel", "UseTimeNotReachError", uses)));
        }
        return steps;
    }

    /// <summary>
    /// Sends nothing to the server; the missing level or use count is filled into the message.
    /// </summary>
    private static void Refuse(string category, string id, int needed) =>
        Screens.ShowLifeTimeMessage(Localizer.GetTextOrName(category, id, needed));
}
