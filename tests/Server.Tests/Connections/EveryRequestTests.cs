/*
 * Sends a default instance of each registered request type to the server, from players and from
 * strangers, and checks that an orderly answer comes back. The types come from
 * OperationClient.RequestTypes, so a newly registered request is covered too. A last test checks
 * that the sample request is served only with ForDevelopers set.
 */
namespace ZarnGame;

/// <summary>These cover each new handler without being changed.</summary>
public sealed class EveryRequestTests
{
    /// <summary>
    /// Activator needs a public constructor without parameters on each request type, and throws for
    /// a type that lacks one. Sorting by code keeps the order the same from run to run.
    /// </summary>
    private static IEnumerable<RequestBase> EmptyRequests =>
        OperationClient.RequestTypes.OrderBy(static entry => entry.Key).Select(static entry => (RequestBase)Activator.CreateInstance(entry.Value)!);

    [Theory]
    [InlineData(AccountStage.New)]
    [InlineData(AccountStage.Veteran)]
    public void ARequestWithNothingInItIsAnsweredWithoutAnError(AccountStage stage)
    {
        using var server = new TestServer();
        var client = server.LogIn(stage);
        // Logging out is skipped, as it would end the session that the later requests rely on.
        foreach (var request in EmptyRequests.Where(static request => request is not LogOutRequest))
        {
            var answer = client.Ask<ResponseBase>(request);
            Assert.True(answer.Code == request.Code && answer.ResultCode != GameOPResultCode.NotExcute, $"{request.GetType().Name}: {answer.ResultCode}");
            // From this code on, a response with a result field must deny the function. One
            // without such a field has nowhere to say so and counts as a success.
            if (request.Code >= (int)RelayOperationCode.BackstageLoginOperation)
                Assert.Equal(answer.HasResultField() ? GameOPResultCode.ThisFunctionIsNotExist : GameOPResultCode.Success, answer.ResultCode);
        }
    }

    [Fact]
    public void AStrangerGetsNothing()
    {
        using var server = new TestServer();
        foreach (var request in EmptyRequests.Where(static request => request is not LogOutRequest))
        {
            // A new connection for each request, so none is affected by what an earlier one did.
            var answer = server.Connect().Ask<ResponseBase>(request);
            Assert.True(answer.ResultCode < 0 || !answer.HasResultField(), $"{request.GetType().Name}: {answer.ResultCode}");
        }
    }

    [Theory]
    [InlineData(false, GameOPResultCode.ThisFunctionIsNotExist)]
    [InlineData(true, GameOPResultCode.Success)]
    public void TestersAreServedOnlyByAServerForDevelopers(bool forDevelopers, GameOPResultCode result)
    {
        using var server = new TestServer(options => options with { ForDevelopers = forDevelopers });
        Assert.Equal(result, server.LogIn().Ask<SampleResponse>(new SampleRequest(2, 3)).ResultCode);
    }
}

file static class ResponseExtensions
{
    public static bool HasResultField(this ResponseBase response) =>
        response.GetType().GetFields().Any(static field => field.FieldType == typeof(GameOPResultCode));
}
