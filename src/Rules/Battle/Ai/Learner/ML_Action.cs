using System.Globalization;

namespace ZarnGame;

/// <summary>A score for each of the seven kinds of action: the four hand cards, the skill, the slot deck's top card and the dice.</summary>
public class ML_Action
{
    public const int Skill = 4;
    public const int SlotDeck = 5;
    public const int Dice = 6;
    public const int Kinds = 7;

    public readonly float[] actionArray = new float[Kinds];

    private readonly MaxHeap<(int Kind, float Score)> heap = new(Comparer<(int Kind, float Score)>.Create(static (a, b) => a.Score > b.Score ? 1 : -1));

    public ML_Action(bool isRandom)
    {
        for (var kind = 0; isRandom && kind < Kinds; kind++)
        {
            actionArray[kind] = (float)RandomGenerator.nextDouble(0, 1);
            heap.Add((kind, actionArray[kind]));
        }
    }

    /// <summary>The action that was really taken; a kind out of range leaves all scores at 0.</summary>
    public ML_Action(int trueKind)
    {
        if (trueKind is >= 0 and < Kinds) actionArray[trueKind] = 1;
    }

    /// <summary>Removes and returns the kind with the highest random score.</summary>
    public int GetNextIndex() => heap.Count > 0 ? heap.ExtractDominating().Kind : throw new InvalidOperationException("No idea why no element in heap");

    public override string ToString() => string.Join(',', actionArray.Select(static score => score.ToString("G7", CultureInfo.InvariantCulture)));
}
