namespace ZarnGame.Client;

/// <summary>The card that a change has brought, shown large over the chest.</summary>
public class GetReward_ChangableCardOnChest : GetReward_CardStage
{
    public void Show(SingleFinalRewardData reward)
    {
        AmountText.callBack = ShowProgress;
        FadeIn(reward);
    }

    public void Hide()
    {
        if (!Object.Active) return;
        AmountText.Object.Active = CardNameText.Object.Active = CardTypeText.Object.Active = ProgressBarPanel.Object.Active = false;
        anim.SetTrigger("Hide");
    }

    public override void FadeInFinish()
    {
        ShowAmount();
        ShowNames();
    }
}
