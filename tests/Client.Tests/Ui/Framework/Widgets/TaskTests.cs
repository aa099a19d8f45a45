/*
 * Tests helpers that work across frames or without a scene: waiting for a selection, cancelling
 * tasks, loading pictures, the singleton and a store that passes values on. The host must be
 * stepped for waiting tasks to move on, and Ended reads a result after checking that the task has
 * succeeded. Choice stands in for a selectable object and counts how often it is looked at.
 */
using Engine;

namespace ZarnGame;

public sealed class TaskTests : InterfaceFixture
{
    [Fact]
    public void ASelectionEndsWithTheFirstChosenAndWatchesTheOthersNoLonger()
    {
        // One is selected before the wait begins. That earlier choice must not count, so the task
        // is still open after three steps.
        var (one, other) = (new Choice { IsSelected = true }, new Choice());
        var choosing = UIUtility.SelectObj(CancellationToken.None, [one, other]);
        Host.Step(3);
        Assert.False(choosing.IsCompleted);

        other.IsSelected = true;
        Host.Step(3);
        Assert.Same(other, Ended(choosing));
        var looks = one.Looks;
        Host.Step(5);
        // An unchanged count of looks proves that polling has stopped, also for the object that
        // was not chosen.
        Assert.Equal(looks, one.Looks);
        Host.WaitUntilQuiet();
    }

    [Fact]
    public void ACancelledSelectionHasNoChoice()
    {
        CancellationTokenSource? source = null;
        // RefreshToken fills the null source by reference, so the next line can take tokens from
        // the same one.
        var choosing = UIUtility.SelectObj(TaskUtil.RefreshToken(ref source), [new Choice()]);
        var (good, bad) = (TaskUtil.EmptyTask(false, source!.Token), TaskUtil.Cancel(source.Token));
        Host.Step(2);
        Assert.False(good.IsCompleted || bad.IsCompleted);

        TaskUtil.CancelToken(ref source);
        Host.Step(4);
        Assert.Null(source);
        // Cancelling ends the selection normally with null and EmptyTask with its given value.
        // Just the task from Cancel ends as cancelled.
        Assert.Null(Ended(choosing));
        Assert.False(Ended(good));
        Assert.True(bad.IsCanceled);
    }

    [Fact]
    public void PicturesComeFromTheGameOrFromFiles()
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            Config.CLOUD_SHARE_STORAGE_PATH = folder.FullName;
            Directory.CreateDirectory(Path.Combine(folder.FullName, "Assets"));
            using (var pixels = new SkiaSharp.SKBitmap(8, 4))
            using (var file = File.Create(Path.Combine(folder.FullName, "Assets", "Offer_en.png")))
                pixels.Encode(file, SkiaSharp.SKEncodedImageFormat.Png, 100);
            List<Sprite?> got = [];

            AsyncDataGetter.LoadSprite("{resource}/Sprite/Interface/Locked", got.Add);
            AsyncDataGetter.LoadSprite("{resource}/Sprite/Interface/Nothing_{lang}", got.Add);
            AsyncDataGetter.Load_Homeland_Facility_IconWithAsync("Nothing", got.Add);
            // Three requests have brought two answers by now, without a step: the sprite that
            // exists and one null.
            Assert.Equal(["Sprite/Interface/Locked", null], got.Select(sprite => sprite == null ? null : sprite.Name));

            AsyncDataGetter.LoadSprite("{share}//Offer_{lang}", got.Add);
            // A worker reads the file, in the machine's time.
            for (var i = 0; i < 5000 && got.Count < 3; i++)
            {
                Thread.Sleep(1);
                Host.Step();
            }
            Assert.Equal(8, got[2]!.Texture.Width);
            Assert.Equal(3, got.Count);
        }
        finally
        {
            // The path is static, so it is reset even when a check fails, or later tests would
            // look in a deleted folder.
            Config.CLOUD_SHARE_STORAGE_PATH = "";
            folder.Delete(recursive: true);
        }
    }

    /// <summary>
    /// Runs of slashes shrink to one except after the scheme, the language becomes en, and .png is
    /// added at the end.
    /// </summary>
    [Theory]
    [InlineData("https://a.b//c///{lang}", "https://a.b/c/en.png")]
    [InlineData("http://a.b/c", "http://a.b/c.png")]
    public void AddressesKeepTheDoubleSlashOfTheirScheme(string path, string address) => Assert.Equal(address, AsyncDataGetter.AddressOf(path));

    [Fact]
    public void ThereIsOneSingletonAndANewOneWhenItIsGone()
    {
        var first = GameSystem.Instance;
        var second = new SceneObject("Second").AddComponent<GameSystem>();
        Host.Step();
        // The newcomer is destroyed and the first instance stays. A destroyed component compares
        // equal to null although the variable still holds a reference.
        Assert.True(second == null && first == GameSystem.Instance);

        var seconds = 0f;
        first.OnUpdateEvent += time => seconds += time;
        Host.Wait(1);
        Assert.Equal(1, seconds, 3);

        EngineObject.Destroy(first.Object);
        Host.Step();
        Assert.NotSame(first, GameSystem.Instance);
        Assert.Equal(nameof(GameSystem), GameSystem.Instance.Name);
    }

    [Fact]
    public void AValueIsTakenOffTheBoard()
    {
        Assert.True(DataPass.SetParameter("card", 7));
        Assert.False(DataPass.SetParameter("card", 8));
        // The result tells whether the name was free, not whether the value was stored: this call
        // returns false, yet 9 is what is read next.
        Assert.False(DataPass.SetParameter("card", 9, replace: true));
        Assert.True(DataPass.GetParameter<int>("card", out var card));
        Assert.Equal(9, card);
        // Reading removes the value, so a second read finds nothing.
        Assert.False(DataPass.GetParameter<int>("card", out _));
    }

    private static T Ended<T>(Task<T> task)
    {
        Assert.True(task.IsCompletedSuccessfully);
        return task.GetAwaiter().GetResult();
    }

    private sealed class Choice : IUISelectable
    {
        private bool isSelected;

        public int Looks { get; private set; }

        public bool IsSelected
        {
            get
            {
                Looks++;
                return isSelected;
            }
            set => isSelected = value;
        }

        public void ResetEvent() => isSelected = false;
    }
}
