/*
 * Takes an offered card through a fixed order of states. Init places it and fades it in locked,
 * the clip's FadeInFinish unlocks it, and the owner's callback then leads to ChooseThis or
 * NotChooseThis, which both lock it again. For the chosen card, SetToMiddleFinish adds the names
 * and lets the bar fill.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>One of the two cards that the player chooses between.</summary>
public class GetReward_SelectableSingle : GetReward_CardStage, IClickHandler, IHoverHandler
{
    [Part] public SceneObject infoButton = null!;

    /// <summary>How far right of the middle the card is offered.</summary>
    public float offeredAt;
    [NotCopied] private Action? callBackClick;

    [field: NotCopied]
    public bool clickable { get; private set; }

    public void Init(SingleFinalRewardData reward, Action callBackClick)
    {
        this.callBackClick = callBackClick;
        clickable = false;
        infoButton.Active = false;
        // Comes before the resets below, or a tween still running from an earlier offer could pull
        // the card away from them.
        Object.KillTweens();
        Object.Rect.AnchoredPosition = new(offeredAt, 0);
        Transform.LocalScale = Vector3.One;
        FadeIn(reward);
    }

    public override void FadeInFinish()
    {
        clickable = infoButton.Active = true;
        ShowAmount();
        ShowProgress();
    }

    public void OnPointerClick(PointerEvent e)
    {
        // While the card is locked, during its fade-in or after a choice, the click is handed on
        // to the whole reveal panel.
        if (clickable) Onclick_Choose();
        else GetComponentInParent<GetRewardPanel>()!.OnPointerClick(e);
    }

    public void Onclick_Choose() => callBackClick?.Invoke();

    public void OnPointerEnter(PointerEvent e) => Transform.TweenScale(clickable ? 1.04f : 1, .12f);

    public void OnPointerExit(PointerEvent e) => Transform.TweenScale(1, .12f);

    public void ChooseThis()
    {
        clickable = infoButton.Active = false;
        Transform.TweenScale(1, .12f);
        Object.Rect.TweenAnchoredPosition(Vector2.Zero, .3f);
        anim.SetTrigger("ChooseThisCard");
        AudioManager.Instance.PlaySound(SoundEvent.ChestSingleGet);
    }

    public void NotChooseThis()
    {
        clickable = infoButton.Active = AmountText.Object.Active = ProgressBarPanel.Object.Active = false;
        anim.SetTrigger("Hide");
    }

    public override void SetToMiddleFinish()
    {
        // The cast throws unless the ProgressBarPanel part is a GetReward_SelectSingle_Progress.
        ShowNames();
        ((GetReward_SelectSingle_Progress)ProgressBarPanel).ChooseFinish();
    }

    public void Onclick_ShowInfo() => CardInfoPopups.Open(new NewCardController(RevealSupport.RecordOf(face.Reward.intParam)), CardDeckPanelState.EditDeck);
}
