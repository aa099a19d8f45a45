using System.Text.RegularExpressions;

namespace ZarnGame;

/// <summary>
/// Fills a card's text: {p1} to {p6} are the values of a level, {dis} and {area} the card's reach and area, {card_7} the
/// name of card 7, {card_p2} that of the card whose id is the level's second value, {card_p2_p1} that card's first value.
/// In a battle, damage and heals are shown as the player would do them now; {d1} to {d6} are values shown as damage whatever
/// the table calls them. Words between &lt;link="term"&gt; and &lt;/link&gt; have an explanation.
/// </summary>
public static partial class CardDescription
{
    private const string ShortCategory = "CardDescShortCategory";
    private const string Damage = "Damage";
    private const string Heal = "Heal";

    [GeneratedRegex("{([pd][1-6]|dis|area|card_(p[1-6](_p[1-6])?|[0-9]+))}")]
    private static partial Regex Placeholder { get; }

    [GeneratedRegex("</?link[^>]*>")]
    private static partial Regex LinkTag { get; }

    public static string Of(
        BaseCardExcelEntity card, bool inBattle, bool complicated, int level, PlayerBase? player,
        float damageRatio, float effectRatio, bool keepLinks)
    {
        var text = complicated ? "" : Localizer.GetLocalization(ShortCategory, card.OriginalId.ToString());
        if (text.Length == 0) text = card.cardDesc;
        var values = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLvOrLeastLv(card.id, level)?.paramList;

        text = Placeholder.Replace(text, match => match.Groups[1].Value switch
        {
            "dis" => card.distance.ToString(),
            "area" => card.areaDistance.ToString(),
            [('p' or 'd') and var kind, char digit] when values != null => Value(card, kind == 'd' ? Damage : null, digit, level),
            ['c', _, _, _, _, 'p', char digit] when values != null => NameOf((int)values[digit - '1']),
            ['c', _, _, _, _, 'p', char digit, _, 'p', char itsDigit] when values != null
                && BaseCardExcelManager.Instance.GetDataByID((int)values[digit - '1']) is { } named => Value(named, null, itsDigit, level),
            ['c', _, _, _, _, .. var id] when int.TryParse(id, out int named) => NameOf(named),
            _ => match.Value,
        });
        return keepLinks ? text : LinkTag.Replace(text, "");

        string Value(BaseCardExcelEntity of, string? kind, char digit, int itsLevel)
        {
            var index = digit - '1';
            var value = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLvOrLeastLv(of.id, itsLevel)?.paramList[index] ?? 0;
            return $"{(inBattle ? ValueNow(of, kind ?? of.paramNameListNoLocalization[index], value, player, damageRatio, effectRatio) : value)}";
        }
    }

    /// <summary>The main value, which stands on the card's face, as the text shows it to the player in a battle.</summary>
    public static int MainValueNow(AbstractZarnCardBase card, PlayerBase player)
    {
        if (card is not { cardBaseExcel: { } row, cardLevelExcel: { } level }) return 0;
        var kind = row.DealsDamage ? Damage : row.paramNameListNoLocalization[row.DamageIndex];
        return (int)ValueNow(row, kind, level.paramList[row.DamageIndex], player, card.AttackRatio / 100, card.CardEffectRatio / 100);
    }

    private static string NameOf(int card) => BaseCardExcelManager.Instance.GetDataByID(card)?.cardName ?? "";

    /// <summary>Damage and heals with the player's current bonuses, before any defence. Other values don't change.</summary>
    private static float ValueNow(BaseCardExcelEntity card, string kind, float value, PlayerBase? player, float damageRatio, float effectRatio)
    {
        if (kind is not (Damage or Heal)) return value;
        var own = (int)((kind == Damage ? damageRatio : 1) * effectRatio * (int)value);
        var source = card.cardType == ECardType.ActiveSkill ? EDamageSourceType.CharacterSkill : EDamageSourceType.Other;
        if (player?.GetAllRatio(source) is not { } now) return own;
        now.damageType = kind == Damage ? EDamageType.NormalDamage : EDamageType.Heal;
        now.originValue = own;
        now.canBeDefense = false;
        return now.getFinalValue();
    }
}
