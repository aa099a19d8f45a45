using System.Text.RegularExpressions;

namespace ZarnGame;

/// <summary>
/// Fills a card's text: {p1} to {p6} are the values of a level, {dis} and {area} the card's reach and area, {card_7} the
/// name of card 7, {card_p2} that of the card whose id is the level's second value. Words between &lt;link="term"&gt; and
/// &lt;/link&gt; have an explanation.
/// </summary>
public static partial class CardDescription
{
    private const string ShortCategory = "CardDescShortCategory";

    [GeneratedRegex("{(p[1-6]|dis|area|card_(p[1-6]|[0-9]+))}")]
    private static partial Regex Placeholder { get; }

    [GeneratedRegex("</?link[^>]*>")]
    private static partial Regex LinkTag { get; }

    public static string Of(
        BaseCardExcelEntity card, bool inBattle, bool complicated, int level, PlayerBase? player,
        float damageRatio, float effectRatio, bool keepLinks)
    {
        string text = complicated ? "" : Localizer.GetLocalization(ShortCategory, card.id.ToString());
        if (text.Length == 0) text = card.cardDesc;
        var values = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLvOrLeastLv(card.id, level)?.paramList;

        text = Placeholder.Replace(text, match => match.Groups[1].Value switch
        {
            "dis" => card.distance.ToString(),
            "area" => card.areaDistance.ToString(),
            ['p', char digit] when values != null => Value(digit - '1').ToString(),
            ['c', _, _, _, _, 'p', char digit] when values != null => NameOf((int)values[digit - '1']),
            ['c', _, _, _, _, .. var id] when int.TryParse(id, out int named) => NameOf(named),
            _ => match.Value,
        });
        return keepLinks ? text : LinkTag.Replace(text, "");

        float Value(int index) =>
            inBattle && index == card.DamageIndex && card.IsMainValueDamage
                ? DamageNow((int)(damageRatio * effectRatio * (int)values[index]), player)
                : values[index];
    }

    private static string NameOf(int card) => BaseCardExcelManager.Instance.GetDataByID(card)?.cardName ?? "";

    /// <summary>The damage with the player's current attack, before any defence.</summary>
    private static int DamageNow(int value, PlayerBase? player)
    {
        if (player?.GetAllRatio(EDamageSourceType.Other) is not { } damage) return value;
        damage.originValue = value;
        damage.canBeDefense = false;
        return damage.getFinalValue();
    }
}
