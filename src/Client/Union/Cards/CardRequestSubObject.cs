/*
 * Combines the requested card's face with the player's own piece count and the progress of the
 * request.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A requested card, the player's own pieces of it, and how full the request is.</summary>
[NeedsRect]
public class CardRequestSubObject : Component
{
    [Part] public CardInAskingPanelPrefab askingPanelPrefab = null!;
    [Part] public Text txtYourCards = null!;
    [Part] public NotFilledImgProgressBarPanel progressBar = null!;

    public void SetData(int cardID, int nowProgress, int targetProgress)
    {
        askingPanelPrefab.SetData(cardID);
        // These values remain when the player lacks the card, giving "0" alone. An owned card with
        // 12 pieces of 20 gives "12/20".
        var (pieces, required) = (0, -1);
        Player.playerCard?.GetValueOrDefault(cardID)?.GetProgressBarUseParams(out _, out pieces, out required);
        txtYourCards.Content = UnionTexts.Get("YouHave", required < 0 ? $"{pieces}" : $"{pieces}/{required}");
        progressBar.UpdateBar(nowProgress, targetProgress, canLevelUp: true);
    }
}
