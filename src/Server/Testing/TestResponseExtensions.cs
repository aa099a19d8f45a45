namespace ZarnGame.Server;

public static class TestResponseExtensions
{
    /// <summary>Returns the response, and fails the test unless it is a success.</summary>
    public static TResponse Require<TResponse>(this TResponse response) where TResponse : ResponseBase =>
        response.ResultCode.IsGeneralSuccsess() ? response : throw new TestFault($"{response.GetType().Name} is {response.ResultCode}");
}
