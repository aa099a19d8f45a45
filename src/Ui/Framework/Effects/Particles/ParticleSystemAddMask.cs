using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Cuts the particles below it off at the edges of its rectangle, those whose material can be cut.</summary>
[NeedsRect]
public class ParticleSystemAddMask : Component
{
    [NotCopied] private readonly List<Material> materials = [];

    private RectTransform Container => Object.Rect;

    /// <summary>To be called after the content or the place has changed.</summary>
    public void SetMask()
    {
        materials.Clear();
        foreach (var particles in Object.GetComponentsInChildren<ParticleSystem>(includeInactive: true))
        {
            if (particles.Material is { } material && material.Look == CommonLooks.ClippedAdditive) materials.Add(particles.OwnMaterial);
        }
        Span<Vector3> corners = stackalloc Vector3[4];
        Container.GetWorldCorners(corners);
        var clip = new Vector4(corners[0].X, corners[0].Y, corners[2].X, corners[2].Y);
        foreach (var material in materials)
        {
            material.SetVector("_ClipRect", clip);
            material.SetFloat("_UseClipRect", 1);
        }
    }
}
