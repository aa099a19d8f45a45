/*
 * Builds decision makers that search a minimax tree, with variants for depth, for
 * startUseOneCardRound and for the search class. The base class gets a search from CreateSearch
 * and then sets its limits. The variants pass their numbers to the constructor, and only the
 * OldScore one also replaces CreateSearch.
 */
namespace ZarnGame.Client;

/// <summary>Makes seats that look ahead to a fixed depth.</summary>
public class MiniMaxTreeAI(int maxDepth = 2, int startUseOneCardRound = 3) : AIGeneratorBase
{
    private const int maxUseCards = 2;

    protected virtual AIDecisionMakerMiniMaxTree CreateSearch() => new();

    /// <summary>
    /// Sealed, so that the limits reach whatever search a subclass creates. The default constructor
    /// values lead to SetMaxDepthAndMaxCards(2, 2, 3).
    /// </summary>
    protected sealed override AbstractAIDecisionMakerBaseClass CreateDecisionMaker(AIInputParam param)
    {
        var search = CreateSearch();
        search.SetMaxDepthAndMaxCards(maxDepth, maxUseCards, startUseOneCardRound);
        return search;
    }
}

public sealed class MiniMaxTreeAI_MaxDepth3() : MiniMaxTreeAI(maxDepth: 3);

public sealed class MiniMaxTreeAI_MaxDepth3_OneCardRound1() : MiniMaxTreeAI(maxDepth: 3, startUseOneCardRound: 1);

public sealed class MiniMaxTreeAI_MaxDepth3_OneCardRound2() : MiniMaxTreeAI(maxDepth: 3, startUseOneCardRound: 2);

public sealed class MiniMaxTreeAI_MaxDepth3_OneCardRound2_OldScore() : MiniMaxTreeAI(maxDepth: 3, startUseOneCardRound: 2)
{
    protected override AIDecisionMakerMiniMaxTree CreateSearch() => new AIDecisionMakerMiniMaxTree_OldScore();
}

public sealed class MiniMaxTreeAI_MaxDepth4() : MiniMaxTreeAI(maxDepth: 4);

public sealed class MiniMaxTreeAI_MaxDepth4_StartUseOneCardRound2() : MiniMaxTreeAI(maxDepth: 4, startUseOneCardRound: 2);
