namespace ZarnGame.Ui;

/// <summary>
/// Declares a kind of sprite that recipes can ask for with <c>plate=name</c>. It marks a method
/// <c>static KitPiece Name(RecipeValues recipe)</c> of a static class. Everything a plate draws lies inside the sprite's rectangle.
/// </summary>
/// <remarks>Cached sprites are redrawn when code in <c>Art</c>, in <c>Ui/Kit</c> or in the method's own folder changes.</remarks>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SpritePlateAttribute(string name) : Attribute
{
    public string Name => name;
}
