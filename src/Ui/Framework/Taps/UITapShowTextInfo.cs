using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>A short text over a place of the board that disappears by itself.</summary>
public class UITapShowTextInfo : IUITapInfo
{
    public string Text = "";
    public Camera? _uicamera;

    /// <summary>On the stage.</summary>
    public Vector3 Position { get; set; }

    public Camera? UICamera => _uicamera != null ? _uicamera : Camera.Main;
}
