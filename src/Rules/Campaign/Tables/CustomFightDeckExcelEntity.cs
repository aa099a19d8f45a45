using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A card of a scripted deck.</summary>
[ProtoContract]
public class CustomFightDeckExcelEntity : DataWithID<string>
{
    /// <summary>The <see cref="CardOrder"/> of the deck's hero.</summary>
    public const int HeroOrder = -1;

    /// <summary>The <see cref="Level"/> that stands for the player's own level of the card.</summary>
    public const int OwnLevel = -1;

    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public string DeckID { get; init; } = "";
    [ProtoMember(20)] public int CardOrder { get; init; }
    [ProtoMember(30)] public int CardID { get; init; }
    [ProtoMember(50)] public int Level { get; init; }

    public override string ID => id;

    /// <summary>The level that the card is played at: its lowest if it lacks the wanted one, <c>null</c> if it has no levels.</summary>
    /// <param name="ownLevel"><c>null</c> if the player doesn't own the card.</param>
    public int? LevelFor(int? ownLevel)
    {
        var wanted = Level == OwnLevel ? ownLevel ?? OwnLevel : Level;
        var heroes = CharCardLevelExcelManager.Instance;
        return CardOrder == HeroOrder
            ? (heroes.GetDataByIdLevel(CardID, wanted) ?? heroes.GetDataBy_CardID_WithLeastLevel(CardID))?.cardLevel
            : CardLevelExcelManager.Instance.GetDataBy_CardID_WithLvOrLeastLv(CardID, wanted)?.cardLevel;
    }
}

public sealed class CustomFightDeckExcelManager : ExcelManager<CustomFightDeckExcelManager, CustomFightDeckExcelEntity, string>
{
    private readonly RowGroups<string, CustomFightDeckExcelEntity> DeckIdDictionary;

    public CustomFightDeckExcelManager() => DeckIdDictionary = GroupBy(static row => row.DeckID);

    public int DicNum => GetList().Count;

    public List<CustomFightDeckExcelEntity>? GetDeckData(string deckId) => DeckIdDictionary.Find(deckId);

    /// <summary>By card order; of two rows with the same order the later one counts.</summary>
    public Dictionary<int, CustomFightDeckExcelEntity>? GetDeckTable(string deckId) =>
        GetDeckData(deckId)?.GroupBy(static row => row.CardOrder).ToDictionary(static rows => rows.Key, static rows => rows.Last());
}
