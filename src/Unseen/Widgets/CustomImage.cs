using Engine;

namespace ZarnGame.Unseen;

/// <summary>An image that templates may tell apart from others.</summary>
public class CustomImage : Image;
