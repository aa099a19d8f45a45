namespace ZarnGame.Client;

/// <summary>One cached page of a board.</summary>
public class LeaderboardPageContainer<T>
{
    private const double FreshSeconds = 10;

    public readonly UpdateTimeRecorder timeRecorder = new(FreshSeconds);
    public int currentPage;

    /// <summary>The number of pages that the board had when this one arrived.</summary>
    public int maxPage;
    private List<T>? pageUnionData = [];

    /// <summary><c>null</c> if the page is empty.</summary>
    public List<T>? PageUnionData => CurrentCount > 0 ? pageUnionData : null;

    public int CurrentCount => pageUnionData?.Count ?? 0;

    public bool ShouldRequest => CurrentCount == 0 || timeRecorder.ShouldRequest;

    public void SetData(List<T>? items)
    {
        pageUnionData = items;
        timeRecorder.Update();
    }
}
