using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A poster that advertises an offer. Its entrance: a gift drops in, a flash brings the host, who slides aside, and the poster fades in.</summary>
public abstract class PromotePopupBase : UIPopupBase
{
    [Part] protected Text titleText = null!;

    [Part] private SceneObject popupBody = null!;
    [Part] private SceneObject animBody = null!;
    [Part] private Animator popupFadeInAnim = null!;
    [Part] private AnimCallBack animCallBack = null!;
    [Part] private Animator bodyAnim = null!;
    [Part] private AnimCallBack bodyCallBack = null!;
    [Part] private RectTransform animTachie = null!;
    [Part] private RectTransform animAnchor = null!;
    [Part] private RectTransform bodyTachie = null!;

    [NotCopied] private Routine? Cor_MoveChar;

    /// <summary>The step with which an entrance begins.</summary>
    protected enum Entrance
    {
        Drop,
        CutIn,
        Fade,
    }

    public override bool AutoCloseWhenBuyFinishUnderThisPopup => true;

    public override bool AutoHideByBlackBackground => false;

    /// <summary>Without the entrance, the poster is there at once.</summary>
    public bool openWithAnim { get; private set; } = true;

    protected virtual Entrance FirstStep => Entrance.Drop;

    /// <summary>How far the host slides in each fixed step, in canvas units; 0 for a host who appears in place.</summary>
    protected virtual float SlideStep => 20;

    /// <summary>False if the last show found nothing to offer. The popup then closes by itself.</summary>
    protected bool hasData { get; set; } = true;

    public static void SendBuyItemRequest(ShopSlotDBEntity slot, Vector3 position, string shopId) =>
        Screens.GetPanel<ShopPanel>().OnPressBuy(slot, position, shopId);

    public void SetOpenWithAnim(bool withAnimation) => openWithAnim = withAnimation;

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        Cor_MoveChar?.Stop();
        animCallBack.hideAnimCallback = bodyCallBack.hideAnimCallback = null;
        animBody.Active = openWithAnim;
        popupBody.Active = !openWithAnim;
        animTachie.Object.Active = !openWithAnim;
        animTachie.AnchoredPosition = bodyTachie.AnchoredPosition;
        if (!openWithAnim) return;
        if (FirstStep == Entrance.Drop) Play("BunDropDown", BunDropDown);
        else if (FirstStep == Entrance.CutIn) BunDropDown();
        else CharMoveDown();
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        if (!hasData) OnClick_Close();
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly(GetType());

    /// <summary>The last slot of one of the player's shops; <c>null</c> if they don't have the shop.</summary>
    protected static ShopSlotDBEntity? SlotOf(string? shopId)
    {
        var slot = Player.GetShopByShopId(shopId)?.slotTable.Values.LastOrDefault();
        slot?.shopMainId = shopId!;
        return slot;
    }

    private void Play(string trigger, Action then)
    {
        animCallBack.hideAnimCallback = then;
        popupFadeInAnim.SetTrigger(trigger);
    }

    private void BunDropDown()
    {
        animTachie.Object.Active = true;
        animTachie.AnchoredPosition = (SlideStep > 0 ? animAnchor : bodyTachie).AnchoredPosition;
        Play("CutIn", CutInDown);
    }

    private void CutInDown()
    {
        animCallBack.hideAnimCallback = null;
        Cor_MoveChar = StartRoutine(Cor_MoveCharacter());
    }

    private IEnumerator Cor_MoveCharacter()
    {
        if (SlideStep == 0) yield return Wait.Seconds(0.1f);
        while (bodyTachie.AnchoredPosition - animTachie.AnchoredPosition is var way && way.Length() > SlideStep)
        {
            animTachie.AnchoredPosition += Vector2.Normalize(way) * SlideStep;
            yield return Wait.FixedStep;
        }
        CharMoveDown();
    }

    private void CharMoveDown()
    {
        animTachie.Object.Active = true;
        animTachie.AnchoredPosition = bodyTachie.AnchoredPosition;
        bodyCallBack.showAnimCallback = () => popupBody.Active = true;
        bodyCallBack.hideAnimCallback = PopupFadeInDown;
        popupFadeInAnim.SetTrigger("FadeOut");
        bodyAnim.SetTrigger("FadeIn");
    }

    private void PopupFadeInDown()
    {
        animBody.Active = false;
        bodyAnim.SetTrigger("Dialog");
    }
}
