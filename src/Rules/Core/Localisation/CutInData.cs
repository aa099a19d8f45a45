using System.Text.RegularExpressions;

namespace ZarnGame;

/// <summary>
/// The words of a cut-in. Its template names the players as {caster} and {receiver}, what acted as {name} and {level},
/// and further numbers as {p0}, {p1} …
/// </summary>
public partial class CutInData
{
    public ECutInType type;
    public ECutInDisplayType displayType;
    public string dataId;
    public int level;
    /// <summary>What acted: a card, a skill or a wonder.</summary>
    public string name = "";
    /// <summary>Stands for "{name}" in the icon name of a row.</summary>
    public string iconName = "";
    public List<float> paramList = [];

    /// <summary>Applied to the players' names, so that styled text shows them literally.</summary>
    public Func<string, string> Escape { get; init; } = static name => name;

    private readonly string m_template;

    public CutInData(ECutInType type, ECutInDisplayType displayType, string dataId, int level, string contentTemplate)
    {
        this.type = type;
        this.displayType = displayType;
        this.dataId = dataId;
        this.level = level;
        m_template = contentTemplate;
        if (type == ECutInType.Wonder)
        {
            if (WonderExcelManager.Instance.GetDataByID(dataId) is { } wonder)
            {
                name = wonder.wonderName;
                iconName = wonder.iconName;
            }
        }
        else if (int.TryParse(dataId, out int cardId) && BaseCardExcelManager.Instance.GetDataByID(cardId) is { } card)
        {
            name = card.cardName;
            iconName = card.imageName;
        }
    }

    /// <summary>The text, in which the reader is addressed as such.</summary>
    public string GetReplacedContent(string? casterName, string? receiverName, bool isCaster, bool isReceiver)
    {
        var you = Localizer.GetLocalization("UICommonText", "You");
        return Fill(isCaster ? you : casterName, isReceiver ? you : receiverName);
    }

    // In one pass, as players choose their names and may put anything into them.
    private string Fill(string? caster, string? receiver) => Terms().Replace(m_template, term => term.Groups[1].Value switch
    {
        "caster" => Escape(caster ?? ""),
        "receiver" => Escape(receiver ?? ""),
        "name" => name,
        "level" => level.ToString(),
        ['p', .. var index] when int.TryParse(index, out int i) && i < paramList.Count => paramList[i].ToString("0"),
        _ => term.Value,
    });

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Terms();
}
