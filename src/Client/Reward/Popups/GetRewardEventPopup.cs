using Engine;

namespace ZarnGame;

/// <summary>Shows a list of rewards that have been granted. A click on a card opens its info.</summary>
public class GetRewardEventPopup : UIPopupBase
{
    [Part] public Text itemName = null!;
    [Part] public Transform itemListTrans = null!;
    [Part] public ButtonAnimationComponent cell = null!;

    /// <param name="key">The title's text id.</param>
    public void Init(FinalRewardData tempFinal, string key)
    {
        itemName.Content = Localizer.GetLocalization("UIGetRewardEvent", key);
        Init(tempFinal);
    }

    public void Init(FinalRewardData tempFinal)
    {
        itemListTrans.RemoveAllChilds();
        foreach (var reward in tempFinal.rewards.Where(static reward => reward.CheckValid()))
        {
            var copy = SceneObject.Instantiate(cell.Object, itemListTrans);
            copy.Active = true;
            copy.GetComponentInChildren<MissionRewardItem>(includeInactive: true)!.SetData(reward);
            var button = copy.GetComponent<ButtonAnimationComponent>()!;
            button.interactable = reward.rewardType == FinalRewardType.SpecificCard;
            button.Click.Add(() => ShowCardInfo(reward.intParam));
        }
    }

    public void OnClick_Popup() => OverlapUIManager.Instance.ClosePopupDirectly<GetRewardEventPopup>();

    private static void ShowCardInfo(int cardId) => CardInfoPopups.Open(new NewCardController(RevealSupport.RecordOf(cardId)));
}
