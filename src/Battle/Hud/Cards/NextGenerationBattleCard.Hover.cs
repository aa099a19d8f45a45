using Engine;

namespace ZarnGame.Battle;

// The card under the pointer grows, so that it can be read.
public partial class NextGenerationBattleCard : IHoverHandler
{
    private const float HoverTime = 0.1f;

    /// <summary>Scaled under the pointer. The card itself is moved by the hand, its container by the animator.</summary>
    public Transform? hoverRoot;
    public float hoverScale = 1.4f;

    /// <summary>Its place among its siblings before it was brought to the front.</summary>
    [NotCopied] private int restingIndex = -1;

    /// <summary>What takes the card's place in the fan, if the card lies inside a holder.</summary>
    [NotCopied] public Transform? holderInFan;

    private Transform InFan => holderInFan != null ? holderInFan : Transform;

    public void OnPointerEnter(PointerEvent e)
    {
        if (card is null || isDragging) return;
        BringToFront();
        Grow(hoverScale);
    }

    /// <summary>Call after the hand has reordered its cards, so that no neighbour covers the hovered one.</summary>
    public void StayInFrontIfHovered()
    {
        if (restingIndex >= 0) BringToFront();
    }

    public void OnPointerExit(PointerEvent e)
    {
        if (this == null) return;
        if (restingIndex >= 0 && !isDragging) InFan.SiblingIndex = restingIndex;
        restingIndex = -1;
        Grow(1);
    }

    private void BringToFront()
    {
        restingIndex = InFan.SiblingIndex;
        InFan.SetAsLastSibling();
    }

    private void Grow(float scale)
    {
        if (hoverRoot == null) return;
        hoverRoot.Object.KillTweens();
        if (Object.ActiveInHierarchy) hoverRoot.TweenScale(scale, HoverTime);
        else hoverRoot.LocalScale = new(scale);
    }
}
