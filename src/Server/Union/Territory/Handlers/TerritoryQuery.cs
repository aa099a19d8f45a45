/*
 * Handle finds the sender's union and the war, refuses if either is missing, and leaves the rest
 * to Answer. Subclasses supply RunOf, which picks the war from the request, and Answer, which
 * fills in the response.
 */
namespace ZarnGame.Server;

/// <summary>A member's question about a war. The union is the sender's own, whichever the request names.</summary>
public abstract class TerritoryQuery<TRequest, TResponse> : RequestHandler<TRequest, TResponse>
    where TRequest : RequestBase
    where TResponse : ResponseBase, new()
{
    protected TerritoryWar War => Get<TerritoryWar>();

    /// <summary>
    /// Calls RunOf before Handle has checked anything, so RunOf must return null for an unknown key
    /// and not throw.
    /// </summary>
    protected override Preparation? Missing(TRequest request, Account sender) =>
        Get<ComputerUnions>().Missing() ?? Get<ComputerFighters>().Missing(RunOf(request));

    protected sealed override GameOPResultCode Handle(TRequest request, TResponse response, Account sender)
    {
        if (Get<Unions>().PeekOf(sender.Key) is not { } union) return GameOPResultCode.UnionActivity_UnionNotExistError;
        if (RunOf(request) is not { } run) return GameOPResultCode.UnionActivityDataNotExist;

        Answer(request, response, run, union, sender);
        return GameOPResultCode.Success;
    }

    protected abstract ActivityRun? RunOf(TRequest request);

    /// <summary>
    /// Can't refuse: once it returns, Handle reports success.
    /// </summary>
    protected abstract void Answer(TRequest request, TResponse response, ActivityRun run, UnionRecord union, Account sender);
}
