using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>A request for a small window at a point, sent through the event hub.</summary>
public interface IUITapInfo
{
    Vector3 Position { get; set; }

    /// <summary>The camera that sees the point.</summary>
    Camera? UICamera { get; }
}
