/*
 * Holds the looks and the flight data of a single icon, without moving by itself. Create
 * instantiates it hidden, and the owning flight then reads offsetTime, explosionVector and
 * flyingGroup on each update to show, place, scale and hide it.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>One icon of a <see cref="VundoConvergenceEffect"/>.</summary>
[NeedsRect]
public class VundoConvergenceSubEffect : Component
{
    /// <summary>As a fraction of the icon's width.</summary>
    private const float TrailWidth = 0.5f;

    public Image? img;
    public TrailRenderer? trailRenderer;

    /// <summary>Seconds until it bursts.</summary>
    [NotCopied] public float offsetTime;
    /// <summary>
    /// The flight multiplies it by explosionLength, so it gives the direction and share of the
    /// burst.
    /// </summary>
    [NotCopied] public Vector3 explosionVector;

    /// <summary>Those of one group fly together.</summary>
    [NotCopied] public int flyingGroup;
    /// <summary>
    /// Set by the flight on arrival, so that subCallback runs only once per icon.
    /// </summary>
    [NotCopied] public bool isReachEnd;

    /// <summary>A hidden one.</summary>
    /// <param name="startPoint">In the parent's own units.</param>
    public static VundoConvergenceSubEffect? Create(Transform parent, Vector3 startPoint, Sprite? sprImage,
        Material? trailImage, Vector3 explosionVector, float offsetTime)
    {
        if (StaticDataGetter.LoadPrefab("UIEffect/" + nameof(VundoConvergenceSubEffect)) is not { } template) return null;
        var icon = SceneObject.Instantiate(template, parent).GetComponent<VundoConvergenceSubEffect>()!;
        // Has to precede SetData, which derives the trail's width from the world scale.
        icon.Transform.LocalScale = Vector3.One;
        icon.SetData(sprImage, trailImage, offsetTime, explosionVector);
        icon.SetPosition(startPoint);
        return icon;
    }

    public void SetData(Sprite? sprImage, Material? trail, float offsetTime, Vector3 explosionVector)
    {
        if (img != null) img.Sprite = sprImage;
        if (trailRenderer != null)
        {
            trailRenderer.Enabled = trail != null;
            // The trail's width is in world units: an icon 80 wide at world scale 0.01 gets 80 *
            // 0.5 * 0.01 = 0.4.
            trailRenderer.StartWidth = ((RectTransform)Transform).Width * TrailWidth * Transform.WorldScale.X;
            if (trail != null)
            {
                trailRenderer.Material = trail;
                trailRenderer.Color = trail.Color;
            }
        }
        this.offsetTime = offsetTime;
        this.explosionVector = explosionVector;
        // Hidden until the flight's time reaches offsetTime.
        SetActive(false);
    }

    public void SetPosition(Vector3 position) => Transform.LocalPosition = position;

    public void SetScale(float scale) => Transform.LocalScale = new Vector3(scale);

    public void SetActive(bool active) => Object.Active = active;
}
