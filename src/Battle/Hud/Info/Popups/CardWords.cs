namespace ZarnGame.Battle;

/// <summary>A card of a battle in words, with its present strength and the links to explanations.</summary>
internal static class CardWords
{
    /// <param name="complicated">The full wording.</param>
    public static string Of(AbstractZarnCardBase card, PlayerBase? player, bool complicated) => card.cardBaseExcel?.GetDesc(
        inBattle: true, complicated, card.cardLevelExcel?.cardLevel ?? 1, player, card.AttackRatio / 100, card.CardEffectRatio / 100, keepLinks: true) ?? "";

    /// <summary>In the wording that the player has chosen.</summary>
    public static string Of(AbstractZarnCardBase card, PlayerBase? player) =>
        Of(card, player, ClientDataController.Instance.clientLocalData.cardDescComplicated);
}
