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
        txtYourCards.Content = UnionTexts.Get("YouHave", OwnPieces(cardID));
        progressBar.UpdateBar(nowProgress, targetProgress, canLevelUp: true);
    }

    private static string OwnPieces(int cardId)
    {
        if (!CardUtility.CheckPlayerHasCard(cardId)) return "0";
        CardUtility.GetCardDB(cardId)!.GetProgressBarUseParams(out _, out int pieces, out int required);
        return required < 0 ? $"{pieces}" : $"{pieces}/{required}";
    }
}
