/*
 * Stores a mail with its rewards, and can be filled from a SendMailData for one of its receivers.
 * Both ConstructEntity methods go through Construct and differ only in how a reward gets its arena
 * level. Rewards point back at the mail by key, so FillInRewardData has to run once the mail has
 * its final key. The mail operations set the read and claimed flags, and DeleteMailGOP asks
 * HasUnclaimedRewards before it lets a mail go.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A mail with its rewards.</summary>
[ProtoContract]
public class MailDBEntity
{
    /// <summary>Sender keys that begin with it mark mail from the game itself.</summary>
    public const string AdminSender = "Admin";
    public const int MaxTitleLength = 200;
    public const int MaxContentLength = 5000;

    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string SendPlayer { get; set; } = "";
    [ProtoMember(25)] public string SendPlayerName { get; set; } = "";
    [ProtoMember(30)] public string ReceivePlayer { get; set; } = "";
    [ProtoMember(40)] public DateTime SendTime { get; set; }
    [ProtoMember(50)] public string Title { get; set; } = "";
    [ProtoMember(51)] public bool titleNeedLocalize { get; set; }
    [ProtoMember(52)] public bool contentNeedLocalize { get; set; }
    [ProtoMember(60)] public string Content { get; set; } = "";
    [ProtoMember(70)] public bool isMailRead { get; set; }
    [ProtoMember(75)] public bool isRewardReceived { get; set; }
    [ProtoMember(90)] public List<MailRewardDBEntity> RewardListInMail { get; set; } = [];
    /// <summary>
    /// Has no ProtoMember tag, so protobuf leaves it out of the serialized mail.
    /// </summary>
    [Stored(1)] public string autoFuncKey { get; set; } = "";

    public MailDBEntity() { }

    /// <summary>A new, unread mail with the texts of another. Rewards are not copied.</summary>
    public MailDBEntity(MailDBEntity template, string senderKey, string receiverKey)
    {
        Title = template.Title;
        titleNeedLocalize = template.titleNeedLocalize;
        Content = template.Content;
        contentNeedLocalize = template.contentNeedLocalize;
        SendPlayer = senderKey;
        ReceivePlayer = receiverKey;
        SendTime = TimeControl.GetNowTime();
    }

    public bool IsFromAdmin => SendPlayer.StartsWith(AdminSender, StringComparison.Ordinal);

    /// <summary>
    /// A chest without a table row doesn't count, so a mail that holds nothing else can still be
    /// deleted.
    /// </summary>
    public bool HasUnclaimedRewards => !isRewardReceived && RewardListInMail.Exists(static reward => reward.IsKnown);

    public string LocalizedTitle => Localize(Title, titleNeedLocalize);

    public string LocalizedContent => Localize(Content, contentNeedLocalize);

    /// <summary>
    /// The receiver's level replaces the one in the reward: 3 in the data and 7 for the receiver
    /// gives 7.
    /// </summary>
    public void ConstructEntityFromMailData(SendMailData data, int receiverIndex, int receiverArenaLv) => Construct(data, receiverIndex, _ => receiverArenaLv);

    /// <summary>Rewards that name an arena level keep it.</summary>
    public void ConstructEntityFromMailDataWithForceArenaLv(SendMailData data, int receiverIndex, int receiverArenaLv) =>
        Construct(data, receiverIndex, reward => reward.rewardArenaLv >= 1 ? reward.rewardArenaLv : receiverArenaLv);

    /// <summary>Ties the rewards to this mail, once it has its key.</summary>
    public void FillInRewardData() => RewardListInMail.ForEach(reward => reward.MailKey = Key);

    public void FillInRewardWithMailMainData() => FillInRewardData();

    /// <summary>A copy without key and rewards.</summary>
    public MailDBEntity Clone()
    {
        var copy = (MailDBEntity)MemberwiseClone();
        copy.Key = 0;
        // MemberwiseClone copies only the list reference, so without a new list both mails would
        // change the same rewards.
        copy.RewardListInMail = [];
        return copy;
    }

    private void Construct(SendMailData data, int receiverIndex, Func<MailRewardDBEntity, int> arenaLvOf)
    {
        SendPlayer = data.sender;
        SendPlayerName = data.senderName;
        // The index must lie within data.receivers, or the indexer throws.
        ReceivePlayer = data.receivers[receiverIndex];
        isMailRead = false;
        isRewardReceived = false;
        SendTime = TimeControl.GetNowTime();
        Title = data.title;
        titleNeedLocalize = data.titleNeedLocalize;
        Content = data.content;
        contentNeedLocalize = data.contentNeedLocalize;
        autoFuncKey = data.autoFuncKey;
        // Each reward is copied so that mails built from the same data don't share them. MailKey
        // is 0 here if the mail has no key yet.
        RewardListInMail = data.rewardToSend.ConvertAll(reward => new MailRewardDBEntity(reward, arenaLvOf(reward)) { MailKey = Key });
    }

    // Tags keep their words on one line, but a letter has to wrap.
    private static string Localize(string text, bool isNeeded) =>
        isNeeded ? LocalizeTagConverter.ConvertToWrappingText(text) : text;
}
