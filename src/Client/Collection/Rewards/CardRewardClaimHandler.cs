namespace ZarnGame.Client;

/// <summary>What the two claims of card rewards share: input is blocked until the answer, and a chest among the rewards is opened at once.</summary>
public abstract class CardRewardClaimHandler<T>(Action<T>? callback) : TemplateRequestAndResponseHandler<T>(callback) where T : ResponseBase
{
    public override bool BlocksInput => true;

    protected void Receive(FinalRewardData? rewards, List<ChestDBEntity>? chests)
    {
        ReceivedRewards.Apply(rewards, chests);
        ReceivedRewards.OpenChests(chests, () => ShowRewards(rewards));
    }

    private void ShowRewards(FinalRewardData? rewards)
    {
        if (rewards == null) return;
        connectionController.UpdatePlayerStat(rewards);
        CheckToPlayGetEmojiAnim(rewards);
    }

    private static void CheckToPlayGetEmojiAnim(FinalRewardData rewards)
    {
        List<string> emojis = [.. rewards.rewards.Where(reward => reward.rewardType == FinalRewardType.Emoji).Select(reward => reward.stringParam)];
        if (emojis.Count > 0) EmojiAnimPopup.Present(emojis);
    }
}
