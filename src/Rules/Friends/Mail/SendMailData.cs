/*
 * Carries one mail's texts, flags and rewards together with its receivers. MailDBEntity.Construct
 * reads it for one receiver at a time, chosen by index.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A mail as the server or the back office composes it for a list of receivers.</summary>
[ProtoContract]
public class SendMailData
{
    [ProtoMember(1)] public string sender { get; set; } = "";
    [ProtoMember(2)] public string senderName { get; set; } = "";
    [ProtoMember(10)] public List<string> receivers { get; set; } = [];
    [ProtoMember(20)] public string title { get; set; } = "";
    [ProtoMember(30)] public string content { get; set; } = "";
    /// <summary>
    /// These serve as templates: a mail gets its own copies, whose arena level is settled when the
    /// mail is built.
    /// </summary>
    [ProtoMember(40)] public List<MailRewardDBEntity> rewardToSend { get; set; } = [];
    [ProtoMember(50)] public bool titleNeedLocalize { get; set; }
    [ProtoMember(60)] public bool contentNeedLocalize { get; set; }
    [ProtoMember(70)] public string autoFuncKey { get; set; } = "";

    /// <summary>
    /// Leaves out both sender fields and autoFuncKey.
    /// </summary>
    public override string ToString() => string.Join("\r\n",
    [
        "SendMailData:", $"receiver = {string.Join(", ", receivers)}", $"title = {title}", $"content = {content}", "reward: ",
        .. rewardToSend.Select(static reward => reward.ToString()),
        $"titleNeedLocalize = {titleNeedLocalize}", $"contentLocalize = {contentNeedLocalize}",
    ]);
}
