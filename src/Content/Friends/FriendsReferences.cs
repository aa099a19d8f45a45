namespace ZarnGame.Content;

internal sealed class FriendsReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        Dictionary<string, int> lastSequence = [];
        check.Each<MailRewardExcelEntity>(reward =>
        {
            check.Row<MailTemplateExcelEntity>(reward.mailId);
            check.Row<ChestMainExcelEntity>(reward.chestType);
            if (reward.rewardType == RewardType.playerItem) check.Row<PlayerItemExcelEntity>(reward.stringParam);
            if (reward.rewardType == RewardType.emoji) check.Row<MotionEmojiExcelEntity>(reward.stringParam);
            check.Require(reward.sequence == lastSequence.GetValueOrDefault(reward.mailId) + 1, "the rewards of a mail are numbered 1, 2, 3 …");
            lastSequence[reward.mailId] = reward.sequence;
        });
        check.Each<MotionEmojiExcelEntity>(emoji => check.Sprite("Sprite/EmojiIcon/", emoji.emojiName));
    }
}
