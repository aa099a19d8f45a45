using Engine;

namespace ZarnGame.Ui;

/// <summary>An image that templates may tell apart from others.</summary>
public class CustomImage : Image;
