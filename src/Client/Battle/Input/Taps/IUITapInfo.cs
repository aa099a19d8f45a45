using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>Asks for a small window at a point. Whoever wants one sends it through the event hub.</summary>
public interface IUITapInfo
{
    Vector3 Position { get; set; }

    /// <summary>The camera that sees the point.</summary>
    Camera? UICamera { get; }
}
