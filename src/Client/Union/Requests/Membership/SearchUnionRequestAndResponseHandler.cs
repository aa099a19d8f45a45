/*
 * Searches for unions by text and constraints, and leaves the answer entirely to the caller's
 * callback.
 */
namespace ZarnGame.Client;

public sealed class SearchUnionRequestAndResponseHandler(string targetText, SearchUnionConstraintData constraintData, Action<SearchUnionResponse> callback)
    : UnionRequestHandler<SearchUnionResponse>(callback)
{
    public override void Send() => SendChecked(new SearchUnionRequest(targetText, constraintData), new SearchUnionGOP());
}
