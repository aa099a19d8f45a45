namespace ZarnGame.Ui;

/// <summary>
/// Declares a piece that templates can show with <c>&lt;PieceImage piece="name key=value"/&gt;</c>. It marks a method
/// <c>static PieceMaker Name(RecipeValues values)</c> of a static class.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TemplatePieceAttribute(string name) : Attribute
{
    public string Name => name;
}
