using System.Numerics;

namespace Engine;

/// <summary>
/// A component with animatable values that are no members of its class: the properties of a renderer's
/// material, the parts of a figure.
/// </summary>
public interface IAnimatedValues
{
    /// <summary>Null when there is no such value; the component itself is the target. The name may have dots.</summary>
    ValueAccess<Vector4>? FindValue(string name);
}
