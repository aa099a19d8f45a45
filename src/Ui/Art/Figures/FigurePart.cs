namespace ZarnGame.Ui;

/// <summary>Something that heroes are put together from: a haircut, a coat, a pair of eyes.</summary>
/// <param name="Colors">Words for the colours that it has where a hero gives it none, main and second.</param>
/// <param name="Shoulders">How much farther apart the arms are than on a slim body.</param>
internal sealed record FigurePart(string Kind, string Name, string?[] Colors, float Shoulders)
{
    public List<FigureLayer> Layers { get; } = [];
}
