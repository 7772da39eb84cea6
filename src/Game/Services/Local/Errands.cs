using Engine.Host;

namespace Services;

/// <summary>Work on files, one after the other beside the game. The answers come on the main thread in a later frame.</summary>
internal sealed class Errands
{
    private Task last = Task.CompletedTask;
    private int open;

    /// <summary>Some errand has no answer yet.</summary>
    public bool AreOpen => open > 0;

    public void Run(Action work, Action onSuccess, Action<Exception> onError) =>
        Run(() =>
        {
            work();
            return true;
        }, _ => onSuccess(), onError);

    public void Run<T>(Func<T> work, Action<T> onSuccess, Action<Exception> onError)
    {
        open++;
        last = last.ContinueWith(_ =>
        {
            Action answer;
            try
            {
                T result = work();
                answer = () => onSuccess(result);
            }
            catch (Exception e)
            {
                answer = () => onError(e);
            }

            FrameTasks.Post(() =>
            {
                try
                {
                    answer();
                }
                finally
                {
                    open--;
                }
            });
        }, TaskScheduler.Default);
    }
}
