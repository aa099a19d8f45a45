using Engine;

namespace ZarnGame.Client;

/// <summary>Raises a card, and celebrates it if the card's info popup is open. Input is blocked until the answer.</summary>
public sealed class LevelUpCardRequestAndResponseHandler(int cardID, int levelOffset, Action<LevelUpCardResponse>? callback = null)
    : TemplateRequestAndResponseHandler<LevelUpCardResponse>(callback)
{
    public override bool BlocksInput => true;

    public override void Send() => Send(new LevelUpCardRequest(cardID, levelOffset), new LevelUpCardGOP(cardID, levelOffset));

    protected override void Handle(LevelUpCardResponse response)
    {
        if (response.Result.IsGeneralSuccsess()) Celebrate();
        base.Handle(response);
    }

    protected override void OnSuccess(LevelUpCardResponse response) => ClientDataController.Instance.NotifyChanged(PlayerChange.Cards);

    /// <summary>Needs the card as it was before the level-up. A fault in it must not keep the level-up from being applied.</summary>
    private void Celebrate()
    {
        try
        {
            if (Screens.currentPopup is not CardInfoPopupBase info || info.CardId != cardID) return;
            Screens.GetPopup<CardLevelUpPanel>().SetCardLevelUpData(info, levelOffset);
            Screens.PopupDirectly<CardLevelUpPanel>();
        }
        catch (Exception fault)
        {
            Log.Error($"The level-up of card {cardID} can't be shown: {fault}");
        }
    }
}
