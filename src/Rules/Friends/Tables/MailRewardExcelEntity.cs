/*
 * Describes the rewards of mail templates, converts them to and from XML, and looks them up by
 * mail. A mail has several rows, told apart by their sequence, which is part of the row's ID and
 * the key of the lookup result. Writer and reader take element names from the property names, so
 * renaming a property also changes the XML format.
 */
using System.Xml.Linq;
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A reward of a <see cref="MailTemplateExcelEntity"/>.</summary>
[ProtoContract]
public class MailRewardExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string mailId { get; init; } = "";
    [ProtoMember(10)] public int sequence { get; init; }
    [ProtoMember(20)] public RewardType rewardType { get; init; }
    [ProtoMember(30)] public string chestType { get; init; } = "";
    [ProtoMember(40)] public CardRarityType cardType { get; init; }
    [ProtoMember(50)] public int cardId { get; init; }
    [ProtoMember(60)] public int rewardQuantity { get; init; }
    [ProtoMember(70)] public string stringParam { get; init; } = "";
    [ProtoMember(80)] public int arenaLv { get; init; }

    /// <summary>
    /// Mail "gift" with sequence 2 gives "gift_2". GenerateXElement uses this as the element name,
    /// so it must be a valid XML name and can't start with a digit.
    /// </summary>
    public override string ID => $"{mailId}_{sequence}";

    /// <summary>Reads what <see cref="GenerateXElement"/> wrote, except for the arena level. Fields after the first unreadable one keep 0.</summary>
    public static MailRewardExcelEntity ParseXElement(XElement element, out bool parseCorrect)
    {
        // A missing element throws NullReferenceException; parseCorrect only reports text that
        // can't be converted.
        string Text(string name) => element.Element(name)!.Value;

        (RewardType type, CardRarityType rarity, int card, int quantity) = (default, default, 0, 0);
        // The chain stops at the first failure, which is why the variables above need starting
        // values. With sequence "3" and an unknown reward type, number stays 3 and the rest keep
        // their defaults.
        parseCorrect = int.TryParse(Text(nameof(sequence)), out int number) && Enum.TryParse(Text(nameof(rewardType)), out type)
            && Enum.TryParse(Text(nameof(cardType)), out rarity) && int.TryParse(Text(nameof(cardId)), out card)
            && int.TryParse(Text(nameof(rewardQuantity)), out quantity);
        // A row is returned even if parseCorrect is false, so callers must look at the flag first.
        return new()
        {
            mailId = Text(nameof(mailId)), sequence = number, rewardType = type, chestType = Text(nameof(chestType)), cardType = rarity, cardId = card,
            rewardQuantity = quantity, stringParam = Text(nameof(stringParam)),
        };
    }

    public XElement GenerateXElement() => new(ID,
        new XElement(nameof(mailId), mailId), new XElement(nameof(sequence), sequence), new XElement(nameof(rewardType), rewardType),
        new XElement(nameof(chestType), chestType), new XElement(nameof(cardType), cardType), new XElement(nameof(cardId), cardId),
        new XElement(nameof(rewardQuantity), rewardQuantity), new XElement(nameof(stringParam), stringParam), new XElement(nameof(arenaLv), arenaLv));

    public override string ToString() =>
        $"ID ={ID}, Reward={rewardType}, chest={chestType}, card={cardType}, cardID={cardId}, quantity={rewardQuantity}, param={stringParam}";
}

/// <summary>
/// GetMailReward gives an empty dictionary for an unknown mail and throws ArgumentException if two
/// rows of one mail share a sequence.
/// </summary>
public sealed class MailRewardExcelManager : ExcelManager<MailRewardExcelManager, MailRewardExcelEntity, string>
{
    /// <summary>The rewards of a template by sequence.</summary>
    public Dictionary<int, MailRewardExcelEntity> GetMailReward(string mailId) =>
        GetList().Where(row => row.mailId == mailId).ToDictionary(static row => row.sequence);
}
