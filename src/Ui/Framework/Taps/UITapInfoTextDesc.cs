using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Explains a word for as long as it is held: sent once at the press and once, with <see cref="IsShow"/> off, at the release.</summary>
public class UITapInfoTextDesc : IUITapInfo
{
    public string Title = "";

    /// <summary>The explanation's id, without braces.</summary>
    public string Context = "";
    public bool IsShow;

    /// <summary>The pointer that holds the word.</summary>
    public int PointerId;
    public Camera? _uicamera;

    /// <summary>On the screen.</summary>
    public Vector3 Position { get; set; }

    public Camera? UICamera => _uicamera != null ? _uicamera : Camera.Main;
}
