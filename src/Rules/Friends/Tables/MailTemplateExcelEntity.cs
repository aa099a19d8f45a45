/*
 * Holds a mail template as a table row and turns it into a mail to send. Title, Content and
 * Compose pass through TextOf, which picks the template's own text, a tag that the receiver
 * localises, or a text localised here. Rewards come from the reward table by id on first use,
 * unless parsing or SetReward has set them before.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A mail that the game sends. Its texts are in the categories "MailTitle" and "MailContent".</summary>
[ProtoContract]
public partial class MailTemplateExcelEntity : DataWithID<string>
{
    public const string TitleCategory = "MailTitle";
    public const string ContentCategory = "MailContent";

    /// <summary>
    /// Not serialised, so a row loaded from the table starts empty and takes its text from
    /// contentId; parsing XML or SetTestTitleAndContent fills it.
    /// </summary>
    private string title = "";
    private string content = "";
    /// <summary>
    /// Null means not looked up yet. The first read of MailReward fetches by the id of that moment
    /// and keeps the result, so set id before; a later change of id does not refresh it.
    /// </summary>
    private Dictionary<int, MailRewardExcelEntity>? rewards;

    [ProtoMember(1)] public string id { get; set; } = "";
    [ProtoMember(10)] public string contentId { get; init; } = "";
    [ProtoMember(20)] public bool titleNeedLocalize { get; set; }
    [ProtoMember(30)] public bool contentNeedLocalize { get; set; }

    public override string ID => id;

    /// <summary>By sequence.</summary>
    public Dictionary<int, MailRewardExcelEntity> MailReward => rewards ??= MailRewardExcelManager.Instance.GetMailReward(id);

    /// <summary>
    /// With titleNeedLocalize and a contentId this is a tag, even if an own text exists; without a
    /// contentId the own text "Hi" stays "Hi".
    /// </summary>
    public string Title => TextOf(title, TitleCategory, titleNeedLocalize, []);

    public string Content => TextOf(content, ContentCategory, contentNeedLocalize, []);

    /// <summary>The mail with the template's rewards, still without receivers.</summary>
    /// <param name="arguments">They fill {0}, {1} … of title and content.</param>
    public SendMailData Compose(params string[] arguments) => new()
    {
        sender = MailDBEntity.AdminSender,
        title = TextOf(title, TitleCategory, titleNeedLocalize, arguments),
        content = TextOf(content, ContentCategory, contentNeedLocalize, arguments),
        titleNeedLocalize = titleNeedLocalize,
        contentNeedLocalize = contentNeedLocalize,
        rewardToSend = [.. MailReward.Values.Select(static row => new MailRewardDBEntity(row) { rewardArenaLv = row.arenaLv })],
    };

    /// <summary>
    /// An empty text brings back the lookup by contentId, and a text that the receiver localises by
    /// contentId still wins over the one given here.
    /// </summary>
    public void SetTestTitleAndContent(string newTitle, string newContent)
    {
        title = newTitle;
        content = newContent;
    }

    /// <summary>
    /// Keeps the given dictionary itself, so later changes to it show in this template; its keys
    /// must be the rows' sequences.
    /// </summary>
    public void SetReward(Dictionary<int, MailRewardExcelEntity> newRewards) => rewards = newRewards;

    public override string ToString() => string.Join("\r\n",
    [
        "MailTemplateExcel:", $"id = {id}", $"title = {Title}", $"content = {Content}", "reward: ", .. MailReward.Values.Select(static row => row.ToString()),
        $"title need localized = {titleNeedLocalize}", $"content need localized = {contentNeedLocalize}", "",
    ]);

    // Nothing is kept here: the rows are shared by servers and clients of any language.
    private string TextOf(string own, string category, bool needsLocalize, string[] arguments) =>
        own.Length > 0 && !(needsLocalize && contentId.Length > 0) ? own
        : needsLocalize ? LocalizeTagConverter.CreateTagFromCategoryAndID(category, contentId, arguments)
        : TextTemplate.Fill(Localizer.GetLocalization(category, contentId), arguments).Replace('\u00A0', ' ');
}

public sealed class MailTemplateExcelManager : ExcelManager<MailTemplateExcelManager, MailTemplateExcelEntity, string>;
