/*
 * Supplies the tutorial system with two conditions about the shopping event and the action that
 * opens its reward popup. The reward condition and the action share one name per run, by which a
 * run is offered once.
 */
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

/// <summary>Lets the lobby offer the rank reward of a shopping event that has ended.</summary>
internal sealed class UnionActivityVocabulary : TutorialVocabulary
{
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [Union_ShopppingEvent_IsOpen] = _ => ActivityViews.RunOf(EUnionActivityType.ShoppingEvent)?.IsActivityOpen(Now),
        [Union_CheckGetLeaderboardReward] = _ => Claimable is { } key && !WasOffered(NameOf(key)) ? true : null,
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [PopupUnionActivityReward] = static _ =>
        {
            // Marked before the popup opens, so the offer counts as made even if the player closes
            // it unclaimed.
            if (Claimable is { } key) MarkOffered(NameOf(key));
            GuildEvent_LeaderboardRewardPopup.OfferReward();
        },
    };

    private static int? Claimable => GiveUnionActivityReward.FindClaimable(Player)?.activtiyKey;

    /// <summary>
    /// Run 12 gives "UnionActivityReward/12"; a run with another key is offered separately.
    /// </summary>
    private static string NameOf(int run) => $"UnionActivityReward/{run}";
}
