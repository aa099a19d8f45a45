using Engine;

namespace ZarnGame.Battle;

/// <summary>Goes along with a token.</summary>
public class UI_HeadInfomationBase : Component
{
    [NotCopied] public Transform? anchorPoint;

    /// <summary>Shows by its colour whether the token is this client's.</summary>
    public SpriteRenderer? arrowImage;
    public Sprite? selfSprite;
    public Sprite? rivalSprite;
    [NotCopied] private bool isShown = true;

    /// <summary>A <c>null</c> anchor hides it.</summary>
    public void SetAnchor(Transform? anchorPoint, bool isSelf)
    {
        this.anchorPoint = anchorPoint;
        if (anchorPoint == null)
        {
            Remove();
            return;
        }
        if (arrowImage != null) arrowImage.Sprite = isSelf ? selfSprite : rivalSprite;
        Transform.Position = anchorPoint.Position;
    }

    public void Remove() => Destroy(Object);

    /// <summary>After the token has moved.</summary>
    protected override void OnLateFrame()
    {
        if (anchorPoint == null) return;
        Transform.Position = anchorPoint.Position;
        // A player who is carried off takes it along.
        var isThere = anchorPoint.Object.ActiveInHierarchy;
        if (isThere == isShown) return;
        isShown = isThere;
        foreach (var renderer in Object.GetComponentsInChildren<Renderer>()) renderer.Enabled = isThere;
    }
}
