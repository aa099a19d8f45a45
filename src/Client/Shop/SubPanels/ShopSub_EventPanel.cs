using Engine;

namespace ZarnGame.Client;

/// <summary>Keeps its template's colours, and fades in until the player has seen the shop.</summary>
public class ShopSub_EventPanel : ShopSubPanel
{
    protected override void SetColor(ShopMainColorExcelEntity colors) { }

    protected override void ShowFadeInAnimation()
    {
        if (!shopMain.isSeen && IsActiveAndEnabled && GetComponent<Animator>() is { } animator) animator.SetTrigger("FadeIn");
    }
}
