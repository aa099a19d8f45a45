using Engine;

namespace ZarnGame.Ui;

/// <summary>A feature's part of <c>./run check</c>, found by type. It runs in an empty world, with tables and texts loaded.</summary>
public interface IClientCheck
{
    /// <summary>One line for each mistake.</summary>
    IEnumerable<string> FindMistakes(TemplateLibrary templates);
}
