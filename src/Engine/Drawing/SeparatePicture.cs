namespace Engine;

/// <summary>
/// Caches the graphics on and below its object apart from the rest of the canvas. For a part that changes after long rests, such as a page that is
/// turned: it would share one picture with the whole screen by then, and each change would redraw all of it.
/// </summary>
public sealed class SeparatePicture : Component;
