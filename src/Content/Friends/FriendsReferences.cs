/*
 * Checks the rewards and texts of mail templates, and the types and pictures of emojis.
 */
namespace ZarnGame.Content;

internal sealed class FriendsReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        // The last sequence number seen for each mail. A mail not met yet counts as 0, so its
        // first reward must be 1. Rewards of different mails may be mixed, but those of one mail
        // must come in rising order.
        Dictionary<string, int> lastSequence = [];
        check.Each<MailRewardExcelEntity>(reward =>
        {
            check.Row<MailTemplateExcelEntity>(reward.mailId);
            check.Row<ChestMainExcelEntity>(reward.chestType);
            RewardReferences.CheckItem(check, reward.rewardType, reward.stringParam, reward.cardId);
            check.Require(reward.sequence == lastSequence.GetValueOrDefault(reward.mailId) + 1, "the rewards of a mail are numbered 1, 2, 3 …");
            // Stored even after a fault, so 1, 2, 4, 5 reports the 4 alone.
            lastSequence[reward.mailId] = reward.sequence;
        });
        check.Each<MailTemplateExcelEntity>(mail =>
        {
            check.Text(MailTemplateExcelEntity.TitleCategory, mail.contentId);
            check.Text(MailTemplateExcelEntity.ContentCategory, mail.contentId);
        });
        check.Each<EmojiRelatedExcelEntity>(emoji => check.Member<EEmojiType>(emoji.emojiType));
        check.Each<MotionEmojiExcelEntity>(emoji => check.Sprite("Sprite/EmojiIcon/", emoji.emojiName));
    }
}
