namespace Engine;

/// <summary>What drawing and hit tests look for on an object. Most objects have nothing for them, and every frame walks past all objects.</summary>
[Flags]
internal enum ComponentKinds
{
    None = 0,
    Canvas = 1,
    Group = 2,
    Separate = 4,
    ImageMask = 8,
    RectMask = 16,
    Graphic = 32,
    Renderer = 64,
}
