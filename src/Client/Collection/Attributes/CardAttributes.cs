namespace ZarnGame.Client;

/// <summary>A named number of a card, skill or hero at one level.</summary>
internal readonly record struct CardAttribute(string Name, float Value)
{
    public CardAttributeText ToText() => AttributeTextHandler.TextOf(Name, AttributeTextHandler.Format(Value));
}

/// <summary>Which numbers the info popups list, and in which order. Rows and gains both come from here, so they match by position.</summary>
internal static class CardAttributes
{
    private const string Mana = "manaCost";
    private const string ProvidedLife = "providedHP";
    private const string Cooldown = "coolDown";

    /// <summary>The mana cost, the life that the card adds to its deck, then its own parameters.</summary>
    public static List<CardAttribute> OfCard(BaseCardExcelEntity card, CardLevelExcelEntity level, bool withLife)
    {
        var list = OfParameters(card, level);
        AddIfMissing(list, 0, new(Mana, level.manaCost));
        if (withLife) AddIfMissing(list, 1, new(ProvidedLife, level.providedHP));
        return list;
    }

    /// <summary>A card that adds no life lists it only if the level to come does and the player has begun to collect the card.</summary>
    public static bool ListsLife(CardDBEntity card, CardLevelExcelEntity shown, CardLevelExcelEntity? coming) =>
        shown.providedHP != 0 || (coming is { providedHP: not 0 } && (card.CardLevel >= 2 || card.CardPiece > 0));

    public static List<CardAttribute> OfActiveSkill(int skillID, int level)
    {
        var list = OfPassiveSkill(skillID, level);
        if (CardLevelExcelManager.Instance.GetDataBy_CardID_Level(skillID, level) is { } row) AddIfMissing(list, 0, new(Cooldown, row.coolDown));
        return list;
    }

    public static List<CardAttribute> OfPassiveSkill(int skillID, int level) =>
        BaseCardExcelManager.Instance.GetDataByID(skillID) is { } skill && CardLevelExcelManager.Instance.GetDataBy_CardID_Level(skillID, level) is { } row
            ? OfParameters(skill, row)
            : [];

    /// <summary>A hero's parameter names are columns of their level table. An attack ratio of 100 % is left out.</summary>
    public static List<CardAttribute> OfHero(BaseCardExcelEntity card, CharCardLevelExcelEntity level) =>
    [
        .. card.paramNameListNoLocalization.Where(AttributeTextHandler.IsUsed)
            .Select(name => new CardAttribute(name, ValueOf(level, name)))
            .Where(attribute => attribute is not { Name: nameof(level.AttackIncRatio), Value: 100 }),
    ];

    public static float ValueOf(CharCardLevelExcelEntity level, string name)
    {
        AttributeTextHandler.TryTrimParamName(ref name, out _);
        return name switch
        {
            nameof(level.Life) => level.Life,
            nameof(level.AttackIncRatio) => level.AttackIncRatio,
            nameof(level.WonderPowerLevel) => level.WonderPowerLevel,
            nameof(level.ActiveSkillLv) => level.ActiveSkillLv,
            nameof(level.PassiveSkillLv) => level.PassiveSkillLv,
            _ => throw new KeyNotFoundException($"A hero's level has no value named {name}"),
        };
    }

    private static List<CardAttribute> OfParameters(BaseCardExcelEntity card, CardLevelExcelEntity level) =>
    [
        .. card.paramNameListNoLocalization.Zip(level.paramList, (name, value) => new CardAttribute(name, value))
            .Where(attribute => AttributeTextHandler.IsUsed(attribute.Name)),
    ];

    private static void AddIfMissing(List<CardAttribute> list, int index, CardAttribute attribute)
    {
        if (!list.Exists(listed => listed.Name == attribute.Name)) list.Insert(index, attribute);
    }
}
