using System.Xml.Linq;

namespace Morvia.Game.Entity;

// The form in which a template is exchanged with the back office: one document with its rewards and its texts in all languages.
public partial class MailTemplateExcelEntity
{
    private const string RewardElement = "reward";

    /// <summary>Takes the texts of one language.</summary>
    public void ParseFromXML(XDocument document, string language) => Parse(document.Root!, (texts, _) => texts.Element(language)!.Value);

    /// <summary>Keeps all languages of a text that the receiver localises.</summary>
    public void ParseForXmlMail(XDocument document) => Parse(document.Root!, static (texts, needsLocalize) =>
        needsLocalize ? new XElement(LocalizeTagConverter.GetXmlTag(), texts.Nodes()).ToString() : texts.Value);

    /// <param name="parsedLocalizeData">What <see cref="FeedLocalizeData"/> returns.</param>
    public XDocument PopulateXML(Dictionary<string, Dictionary<string, string>> parsedLocalizeData, out string fileID, out bool shouldIncludeInHeaderFile)
    {
        fileID = id;
        shouldIncludeInHeaderFile = true;
        return new XDocument(new XElement("MailTemplate",
            new XElement(nameof(id), id),
            new XElement(RewardElement, MailReward.Values.Select(static row => row.GenerateXElement())),
            parsedLocalizeData.Select(static part => new XElement(part.Key, part.Value.Select(static text => new XElement(text.Key, text.Value)))),
            new XElement(nameof(titleNeedLocalize), titleNeedLocalize),
            new XElement(nameof(contentNeedLocalize), contentNeedLocalize)));
    }

    /// <summary>Picks this template's "title" and "content", each by language, from all texts by language, category and id.</summary>
    public Dictionary<string, Dictionary<string, string>> FeedLocalizeData(Dictionary<string, Dictionary<string, Dictionary<string, string>>> allTexts)
    {
        Dictionary<string, string> ByLanguage(string category) => allTexts
            .Where(language => language.Value.GetValueOrDefault(category)?.ContainsKey(contentId) == true)
            .ToDictionary(static language => language.Key, language => language.Value[category][contentId]);

        return new() { [nameof(title)] = ByLanguage(TitleCategory), [nameof(content)] = ByLanguage(ContentCategory) };
    }

    private void Parse(XElement root, Func<XElement, bool, string> readText)
    {
        bool Flag(string name) => bool.TryParse(root.Element(name)!.Value, out bool isSet) && isSet;

        id = root.Element(nameof(id))!.Value;
        titleNeedLocalize = Flag(nameof(titleNeedLocalize));
        contentNeedLocalize = Flag(nameof(contentNeedLocalize));
        title = readText(root.Element(nameof(title))!, titleNeedLocalize);
        content = readText(root.Element(nameof(content))!, contentNeedLocalize);
        rewards = [];
        foreach (var element in root.Element(RewardElement)!.Elements())
        {
            var row = MailRewardExcelEntity.ParseXElement(element, out bool isCorrect);
            if (isCorrect) rewards.TryAdd(row.sequence, row);
        }
    }
}
